/** Which build of the app this is. */
export interface BuildEdition {
  readonly edition: 'full' | 'lite'
  readonly applicationId: 'com.vorlik.app' | 'com.vorlik.lite'
  readonly applicationName: string
  readonly versionCode: number
  readonly versionName: string
  readonly revisionLabel: string
  /** False leaves the statistics screen out. */
  readonly statisticsEnabled: boolean
}

export const AndroidBuildEdition: BuildEdition = Object.freeze({
  edition: 'full',
  applicationId: 'com.vorlik.app',
  applicationName: 'Kestrune',
  versionCode: 71,
  versionName: '1.7.28',
  revisionLabel: '正式版',
  statisticsEnabled: true,
})
