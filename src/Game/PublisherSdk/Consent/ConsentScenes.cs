/*
 * Shows the dialogs straight from their templates, without ShowPrivacyPopUp, so a saved answer
 * does not keep them from appearing.
 */
namespace Trovano;

/// <summary>The questions that the player has to answer before his first ride.</summary>
sealed class ConsentScenes : Scenes
{
    [Scene]
    void Age()
    {
        var popUp = Show(Resources.Template("PrivacyPolicyPopUp")!);
        Step("twelve years", () => popUp.GetInChildren<Slider>()!.Value = 12);
        // Relies on the step before: at age 0 Confirm would only warn.
        Step("confirm", () => popUp.Get<OstrixPrivacyPolicy>()!.Confirm());
    }

    [Scene]
    void AgeByLists()
    {
        var popUp = Show(Resources.Template("PrivacyPolicyPopUp_Lists")!);
        Step("twelve years", () => popUp.Get<OstrixPrivacyPolicy>()!.SetAge(12));
    }

    [Scene] void Privacy() => Show(Resources.Template("Ostrix/Prefabs/UI/PrivacyPolicyDialog")!);
}
