namespace Trovano;

public static partial class OstrixGameUtils
{
    const string UserStatusKey = "Ostrix_UserStatus";

    public static class UserStatus
    {
        public const int undefined = 0, newuser = 1, olduser = 2;
    }

    /// <summary>A player who has a saved game at a start is never again counted as new.</summary>
    public static void InitUserStatus()
    {
        if (Preferences.GetInt(UserStatusKey) == UserStatus.olduser) return;
        bool played = Preferences.GetText(DataManager.DevStringKey).Length > 0;
        Preferences.SetInt(UserStatusKey, played ? UserStatus.olduser : UserStatus.newuser);
        Preferences.Save();
    }

    public static bool IsNewUser() => Preferences.GetInt(UserStatusKey) == UserStatus.newuser;
}
