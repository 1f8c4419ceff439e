/*
 * IsEnable reads gameUserId; ShowMainUI checks playerName before opening the lobby.
 */
namespace Trovano;

public sealed class PVPUserData
{
    public string gameUserId => "";
    public string playerName => "";
}
