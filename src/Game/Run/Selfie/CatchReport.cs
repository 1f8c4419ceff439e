namespace Trovano;

/// <summary>A few catches are told to advertisers, because who makes them tends to stay.</summary>
static class CatchReport
{
    static readonly string[] milestones = ["elephant1", "ostrich1", "giraffe1", "vulture1", "lion1"];

    public static void Send(AnimalVariantMetaBase variant)
    {
        if (variant.genusName == GenusName.elephant) ReportFirstElephant();
        string milestone = $"AF_Catch_{variant.id}";
        if (Array.IndexOf(milestones, variant.id) < 0 || CustomAnalyticUtils.Instance.IsRecordAnalytic(milestone)) return;
        Report.Advertisers(milestone);
        CustomAnalyticUtils.Instance.RecordAnalytic(milestone);
    }

    static void ReportFirstElephant()
    {
        if (ZooManager.Instance.GetGenusAnimalCount(GenusName.elephant, ignoreSubscribeAnimal: false, ignoreIapAnimal: true) > 1) return;
        Report.Advertisers("Tutorial_Completion");
        if (!CustomAnalyticUtils.Instance.IsRecordAnalytic("AF_Tutorial_Completion_Modified")) return;
        Report.Advertisers("AF_Catch_The_First_Elephant_Modified");
        Report.Event("appsflyer", ("AF_Catch_The_First_Elephant_Modified", 1));
    }
}
