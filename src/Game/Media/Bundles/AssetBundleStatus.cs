/*
 * Unloaded comes first, so a new AssetBundleMeta starts with it.
 */
namespace Trovano;

public enum AssetBundleStatus { Unloaded, Loaded, Downloading, Broken }
