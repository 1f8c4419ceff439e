/*
 * Fills the rules page of a festival from its record, in two forms. The base class dresses a page
 * with one main picture, with or without rays; the derived class replaces that injection with one
 * for four pictures and shares the fields and WriteTitles. FestivalRules sets the images when it
 * builds the page, and FestivalRulesDress sets the titles, the rule text and the start button just
 * before it injects.
 */
namespace Trovano;

/// <summary>Dresses the page with the rules.</summary>
public class GenericSeasonalEventInjectableRuleDescUI : GenericSeasonalEventInjectableBase
{
    public List<Text?> titleTexts = [];
    public Graphic? titleEncasingPanel, titleBackgroundImage, backgroundImage;
    public GameObject? titleStandalone, startGameButton, panelRulesImageWithGodRay, panelRulesImageWithoutGodRay;
    public List<Image?> ruleImages = [];
    public Text? ruleText, startGameButtonText;

    public override void InjectGenericSeasonalData(GenericSeasonalEventRuntimeOnlineSpecialEventData data)
    {
        var about = data.BaseData;
        WriteTitles(data);
        // A missing value counts as no, so a silent record gives a title without its panel and a
        // picture without rays.
        bool encased = about.RulesTitleShowEncasingPanel == true, rays = about.RulesImageShowGodRays == true;
        titleEncasingPanel.Live?.Object.On = encased;
        titleEncasingPanel.Take(data.RuleTitleEncasingPanelColor);
        titleStandalone.Show(!encased);
        titleBackgroundImage.Take(data.RulesTitleBackgroundColor ?? data.ForegroundColor);
        backgroundImage.Take(data.RulesBackgroundColor ?? data.BackgroundColor);
        foreach (var image in ruleImages) image.Take(data.RuleDescImage);
        ruleText.Take(about.RuleDescText);
        // FestivalRulesDress reads this state afterwards to shorten the window when the button is
        // off.
        startGameButton.Show(about.StartGameButtonEnabled == true);
        startGameButtonText.Take(about.StartGameButtonText);
        panelRulesImageWithGodRay.Show(rays);
        panelRulesImageWithoutGodRay.Show(!rays);
    }

    protected void WriteTitles(GenericSeasonalEventRuntimeOnlineSpecialEventData data)
    {
        foreach (var title in titleTexts)
        {
            title.Take(data.BaseData.RuleDescTitleText);
            title.Take(data.RuleTitleColor);
        }
    }
}

/// <summary>Dresses the page that tells the rules in four pictures.</summary>
public sealed class GenericSeasonalEventInjectableGenericOnboardingRuleDescUI : GenericSeasonalEventInjectableRuleDescUI
{
    /// <summary>
    /// FestivalRules binds these in order to its steps Find, Take, Exchange and Bring, which stand
    /// in one row there.
    /// </summary>
    public Image? imageTopLeft, imageTopRight, imageCenter, imageBottomCenter;

    /// <summary>
    /// Does not call the base, so backgrounds, title panels and rays stay as the template has them.
    /// </summary>
    public override void InjectGenericSeasonalData(GenericSeasonalEventRuntimeOnlineSpecialEventData data)
    {
        WriteTitles(data);
        ruleText.Take(data.BaseData.RuleDescText);
        startGameButton.Show(data.BaseData.StartGameButtonEnabled == true);
        // The titles, text and button are done by now, so a record with another layout only goes
        // without its own four pictures.
        if (data.RuntimeInfoUILayout is not RuntimeGenericOnboardingInfoUILayout pictures) return;
        imageTopLeft.Take(pictures.ImageTopLeft);
        imageTopRight.Take(pictures.ImageTopRight);
        imageCenter.Take(pictures.ImageCenter);
        imageBottomCenter.Take(pictures.ImageBottomCenter);
    }
}
