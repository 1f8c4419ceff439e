/*
 * OnlineVideoData compares these names with the publisher's keys, and Unknown, being 0, is what an
 * unmatched key yields.
 */
namespace Trovano;

public enum OnlineVideoType { Unknown, new_mission, replace_mission, double_coins, double_presents, revive }
