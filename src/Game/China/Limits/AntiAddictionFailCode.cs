namespace Trovano;

/// <summary>Why the player is not let into the game. He sees the number as "AA-1005".</summary>
public enum AntiAddictionFailCode
{
    LoginNoUserId = 1001, InitNotStarted = 1002, InitNoCallback = 1003, InitFailed = 1004,
    NoNetwork = 1005, VerifyRejected = 1006, HeartbeatOffline = 1007, OnlineFailed = 1008,
}
