namespace Trovano;

/// <summary>The steps of the guide, for those who want to know where new players stop.</summary>
static class GuideReport
{
    public static void Post(string step) => OstrixEventManager.Instance.PostNotify(OstrixEventKey.CUSTOM_GUIDE_ANALYTIC, new OstrixAny<string>(step));
}
