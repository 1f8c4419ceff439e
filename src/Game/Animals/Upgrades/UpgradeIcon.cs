/*
 * Pairs an upgrade key with its sprite; as a record, two equal pairs compare as equal.
 */
namespace Trovano;

public sealed record UpgradeIcon(UpgradeKeys key, Sprite icon);
