/*
 * Shows the age dialog, checks the choice and keeps the answer in the preferences.
 * ShowPrivacyPopUp either calls back at once with the saved age or puts a copy of the dialog on a
 * canvas of its own. There the control calls SetAge, and Confirm saves the age, removes the dialog
 * and calls back. The callback, the links and the live objects are shared per game, while the
 * chosen age belongs to the one dialog.
 */
using Publisher;

namespace Trovano;

/// <summary>Asks the player's age before anything of the publisher starts. It is asked only once; later the saved answer is used.</summary>
public sealed class OstrixPrivacyPolicy : Component
{
    public const string UserAgreement = "url1", Policy = "url2";

    const string ShownKey = "PrivacyPopUpShown", AgeKey = "UserAge", HolderName = "OstrixPrivacyPolicyCanvas";
    const float WarningSeconds = 2;

    sealed class State
    {
        public Action<int>? Callback;
        public string UserAgreementURL = "", PrivacyPolicyURL = "";
        public GameObject? Holder, PopUp;
    }

    static readonly PerGame<State> state = new(static () => new());

    /// <summary>The chosen age; 0 until the player has chosen.</summary>
    public int AgeValue { get; private set; }

    internal Text ageText = null!;
    internal GameObject warning = null!;

    public static Action<int>? onCallback { get => state.Value.Callback; set => state.Value.Callback = value; }

    /// <summary>Links to show in place of the publisher's own.</summary>
    public static string UserAgreementURL { get => state.Value.UserAgreementURL; set => state.Value.UserAgreementURL = value; }
    public static string PrivacyPolicyURL { get => state.Value.PrivacyPolicyURL; set => state.Value.PrivacyPolicyURL = value; }

    /// <summary>Whether the player is asked with a slider or with lists of ages and years. The publisher decides.</summary>
    public static AgeQuestion OptionValue => PublisherLink.Publisher.Rules.AgeQuestion;

    public static bool HasPrivacyPopUpShown() => Preferences.GetInt(ShownKey) != 0;

    /// <summary>For scenes, where nobody could answer.</summary>
    internal static void CountAsAnswered() => Preferences.SetInt(ShownKey, 1);

    /// <summary>
    /// The callback may run before this method returns, namely when the answer is already saved. A
    /// second call while the dialog is open only replaces the callback; the first caller is then
    /// not told.
    /// </summary>
    public static void ShowPrivacyPopUp(Action<int> callback)
    {
        onCallback = callback;
        if (HasPrivacyPopUpShown())
        {
            callback((int)Preferences.GetFloat(AgeKey));
            return;
        }
        // The holder survives scene loads and outlives the dialog, so it is made again only if it
        // is gone.
        if (!state.Value.Holder.Alive) state.Value.Holder = MakeHolder();
        if (!state.Value.PopUp.Alive)
            state.Value.PopUp = Resources.Template(OptionValue == AgeQuestion.Lists ? "PrivacyPolicyPopUp_Lists" : "PrivacyPolicyPopUp")!
                .Copy(parent: state.Value.Holder.Child(0));
    }

    public static void DestroyPrivacyPopUp() => state.Value.PopUp.Live?.Destroy();

    static GameObject MakeHolder()
    {
        var canvases = new List<Canvas>();
        Scene.GetAll(canvases);
        var holder = Resources.Template("PrivacyPolicyHolder")!.Copy();
        holder.Name = HolderName;
        holder.SurvivesLoads = true;
        // Puts the dialog above the canvases found before the holder was copied: if their highest
        // order is 5 it gets 6, and with no canvas at all it gets 1.
        holder.Child(0).Get<Canvas>()!.SortingOrder = canvases.Select(c => c.SortingOrder).DefaultIfEmpty().Max() + 1;
        return holder;
    }

    internal void SetAge(int age)
    {
        AgeValue = age;
        ageText.Value = Texts.Format("ageYears", age);
        warning.On = false;
    }

    public void Confirm()
    {
        // A slider moved back to 0 counts as no choice, too.
        if (AgeValue == 0)
        {
            // Without this, an earlier warning's timer would end the new one too soon: after a
            // second press at 1.5 seconds, it would vanish 0.5 seconds later.
            StopRoutine(nameof(Warn));
            Run(Warn());
            return;
        }
        Preferences.SetFloat(AgeKey, AgeValue);
        CountAsAnswered();
        Preferences.Save();
        DestroyPrivacyPopUp();
        onCallback?.Invoke(AgeValue);
    }

    Steps Warn()
    {
        warning.On = true;
        yield return RealSeconds(WarningSeconds);
        warning.On = false;
    }

    internal static void OpenHyperLink(string link)
    {
        // Any link other than UserAgreement is taken for the privacy policy. An empty replacement
        // means that the publisher's own page opens.
        string chosen = link == UserAgreement ? UserAgreementURL : PrivacyPolicyURL;
        string own = link == UserAgreement ? OstrixPackage.GetTermsServiceLink() : OstrixPackage.GetPolicyLink();
        OstrixPackage.OpenWebPage(chosen.Length > 0 ? chosen : own);
    }
}
