/*
 * Checks the two queues of OstrixAsync: background work is limited to four at once, and
 * main-thread actions wait for a frame and then run in order.
 */
namespace Game.Tests.PublisherSdk;

public class QueueTests : SdkGame
{
    [Fact]
    public void Four_work_at_once_and_the_fifth_waits()
    {
        using var begun = new SemaphoreSlim(0);
        using var end = new SemaphoreSlim(0);
        for (int i = 0; i < 5; i++)
            OstrixAsync.RunOnAsyncThread(() =>
            {
                begun.Release();
                end.Wait();
            });
        for (int i = 0; i < 4; i++) begun.Wait();
        Assert.False(begun.Wait(50));
        // One finished action frees one place, which lets the fifth begin; the last release then
        // frees the four still waiting.
        end.Release();
        begun.Wait();
        end.Release(4);
    }

    [Fact]
    public void One_failing_action_takes_no_other_with_it()
    {
        var order = new List<int>();
        using var handed = new SemaphoreSlim(0);
        OstrixAsync.RunOnMainThread(() => order.Add(1));
        OstrixAsync.RunOnMainThread(() => throw new InvalidOperationException("a broken picture"));
        OstrixAsync.RunOnMainThread(() => order.Add(2));
        OstrixAsync.RunOnAsyncThread(() =>
        {
            OstrixAsync.RunOnMainThread(() => order.Add(3));
            handed.Release();
        });
        // Waits until the worker has queued its action, so that 3 surely stands behind 1 and 2.
        handed.Wait();
        Assert.Empty(order);
        Frames(1);
        Assert.Equal([1, 2, 3], order);
    }
}
