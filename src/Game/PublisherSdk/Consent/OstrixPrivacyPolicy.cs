namespace Trovano;

/// <summary>Asks the player's age before anything of the publisher starts. It asks once; later starts know the answer.</summary>
public sealed class OstrixPrivacyPolicy : Component
{
    const string Shown = "PrivacyPopUpShown", Age = "UserAge";

    static readonly PerGame<Action<int>?> callback = new(static () => null);

    public static Action<int>? onCallback { get => callback.Value; set => callback.Value = value; }

    /// <summary>0 until the player has chosen.</summary>
    public int AgeValue;

    public static bool HasPrivacyPopUpShown() => Preferences.GetInt(Shown) != 0;

    public static void ShowPrivacyPopUp(Action<int> call)
    {
        onCallback = call;
        if (HasPrivacyPopUpShown()) call((int)Preferences.GetFloat(Age));
    }

    public void Confirm()
    {
        if (AgeValue == 0) return;
        Preferences.SetFloat(Age, AgeValue);
        Preferences.SetInt(Shown, 1);
        onCallback?.Invoke(AgeValue);
    }
}
