namespace Trovano;

/// <summary>How far new players come in the lesson; those with guided progress are counted a second time.</summary>
static class LessonReport
{
    public static void Send(string step, string guidedStep)
    {
        CustomAnalytic.CustomEvent(ThinkingDataTutorialConstants.TUTORIAL_COMPLETION, ThinkingDataTutorialConstants.STEP, step);
        if (npsManager.Instance.IsActive)
            CustomAnalytic.CustomEvent(ThinkingDataTutorialNewConstants.TUTORIAL_COMPLETION, ThinkingDataTutorialNewConstants.STEP, guidedStep);
    }
}
