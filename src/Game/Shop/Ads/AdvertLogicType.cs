/*
 * Names the film features; AdVideoOnlineData skips keys that come out as Unknown.
 */
namespace Trovano;

public enum AdvertLogicType { Unknown, open_business, revive, double_presents, double_coins, new_user, video_inter_interval, breeding }
