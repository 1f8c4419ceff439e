/*
 * Names the sentences of the guide box. ShowTextBox first passes a key through StillToDo, which
 * may replace it with a later one or with an empty string, and then Guide chooses the height of
 * the box and the control to point at. The text itself is looked up as "tutText" plus the key.
 * Because each value is the constant's own name, renaming a constant also changes which text is
 * looked up.
 */
namespace Trovano;

public sealed partial class TutorialTextBox
{
    /// <summary>The sentences that the guides use most. Others may be shown too.</summary>
    public static class TutorialKeys
    {
        /// <summary>
        /// Its height of 780 becomes 780 * 1280 / 1920 = 520 on the HUD.
        /// </summary>
        public const string Selfie = nameof(Selfie);
        /// <summary>
        /// If the buffalo's pen is built and a zebra is owned but has no pen, StillToDo turns this
        /// into SelectZebra.
        /// </summary>
        public const string SelectBuffalo = nameof(SelectBuffalo);
        public const string BuildBuffaloEnclosure = nameof(BuildBuffaloEnclosure);
        public const string SelectZebra = nameof(SelectZebra);
        public const string BuildZebraEnclosure = nameof(BuildZebraEnclosure);
        public const string StartFirstCruise = nameof(StartFirstCruise);
        /// <summary>
        /// Needs no touch to go away: Guide starts WaitAndFade, which hides it after 6 seconds.
        /// </summary>
        public const string CatchMoreAnimals = nameof(CatchMoreAnimals);
        public const string OpenMap = nameof(OpenMap);
        /// <summary>
        /// IsNpsUpgrade searches the current key for this text, so MapUpgrade2 matches too.
        /// </summary>
        public const string MapUpgrade = nameof(MapUpgrade);
        public const string OpenMap2 = nameof(OpenMap2);
        public const string MapUpgrade2 = nameof(MapUpgrade2);
        public const string BoostedRun = nameof(BoostedRun);
        public const string AreaScroll = nameof(AreaScroll);
        public const string OpenLasso = nameof(OpenLasso);
        public const string OpenLassoGet = nameof(OpenLassoGet);
        public const string DecorationTutorial = nameof(DecorationTutorial);
        public const string DecorationSwitchTutorial = nameof(DecorationSwitchTutorial);
        public const string RouletteTicketGo = nameof(RouletteTicketGo);
        public const string RouletteTicketSpin = nameof(RouletteTicketSpin);
        public const string BadgeShopIntroduction = nameof(BadgeShopIntroduction);
        public const string BadgeExpansionIntroduction = nameof(BadgeExpansionIntroduction);
        public const string BadgeHowToGet = nameof(BadgeHowToGet);
        public const string PvPIntro = nameof(PvPIntro);
        public const string PvPSelectGuide = nameof(PvPSelectGuide);
        public const string PvPSelectGuideShop = nameof(PvPSelectGuideShop);
        public const string PvPSelectGuideBuy = nameof(PvPSelectGuideBuy);
        public const string PvPSelectGuideMine = nameof(PvPSelectGuideMine);
        public const string PvPAccountGuide = nameof(PvPAccountGuide);
        public const string PvPAvatarGuide = nameof(PvPAvatarGuide);
        public const string PvPStartGuide = nameof(PvPStartGuide);
        public const string AnimalTrial = nameof(AnimalTrial);
    }
}
