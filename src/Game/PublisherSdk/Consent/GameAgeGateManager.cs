namespace Trovano;

/// <summary>Asks the player's age once where the law requires it, and remembers it for this session.</summary>
public sealed class GameAgeGateManager : OstrixSingleton<GameAgeGateManager>
{
    static readonly PerGame<bool> answered = new(static () => false);

    public int playerAge = -1;

    /// <summary>True once the question is answered. The SDK does not start before that.</summary>
    public static bool alreadClickedAgePopup { get => answered.Value; set => answered.Value = value; }

    public override void OnCreate()
    {
        base.OnCreate();
        if (Instance == this) ShowAgePopUp();
    }

    public void ShowAgePopUp()
    {
        if (OstrixLocalization.IsChinaChannel()) return;
        OstrixPrivacyPolicy.ShowPrivacyPopUp(age =>
        {
            alreadClickedAgePopup = true;
            playerAge = age;
        });
    }
}
