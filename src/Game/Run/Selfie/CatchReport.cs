/*
 * Sends a catch to the advertisers when the variant's id is in a fixed list and its event name has
 * not been recorded yet; recording the name after sending keeps a later catch of that variant from
 * being sent again. Elephants first go through a separate check by count, whatever their id.
 */
namespace Trovano;

/// <summary>Reports a few catches to advertisers, because players who make them tend to stay.</summary>
static class CatchReport
{
    static readonly string[] milestones = ["elephant1", "ostrich1", "giraffe1", "vulture1", "lion1"];

    public static void Send(AnimalVariantMetaBase variant)
    {
        if (variant.genusName == GenusName.elephant) ReportFirstElephant();
        string milestone = $"{AnalyticConstants.AF_CATCH_ANIMAL}_{variant.id}";
        if (Array.IndexOf(milestones, variant.id) < 0 || CustomAnalyticUtils.Instance.IsRecordAnalytic(milestone)) return;
        Report.Advertisers(milestone);
        CustomAnalyticUtils.Instance.RecordAnalytic(milestone);
    }

    static void ReportFirstElephant()
    {
        // A count of 0 or 1 passes; with two elephants nothing below is sent.
        if (ZooManager.Instance.GetGenusAnimalCount(GenusName.elephant, ignoreSubscribeAnimal: false, ignoreIapAnimal: true) > 1) return;
        Report.Advertisers(AnalyticConstants.TUTORIAL_COMPLETION);
        if (!CustomAnalyticUtils.Instance.IsRecordAnalytic(SwrveAppsflyerConstants.AF_TOTORIAL_COMPLETION)) return;
        Report.Advertisers(SwrveAppsflyerConstants.AF_CATCH_THE_FIRST_ELEPHANT);
        Report.Event(SwrveAppsflyerConstants.APPSFLYER, (SwrveAppsflyerConstants.AF_CATCH_THE_FIRST_ELEPHANT, 1));
    }
}
