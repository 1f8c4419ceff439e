/*
 * For NewContent the player is asked before the download, for MissingContent not.
 */
namespace Trovano;

public enum AssetBundleDownloadType { NewContent, MissingContent }
