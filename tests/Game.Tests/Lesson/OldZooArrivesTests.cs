namespace Game.Tests.Lesson;

public class OldZooArrivesTests : LessonGame
{
    /// <summary>The player is on a new device, and already rides in the first lesson when the cloud sends his old zoo.</summary>
    [Fact]
    public void Whoever_rides_in_the_lesson_when_the_old_zoo_arrives_can_touch_its_title()
    {
        EnterTheZoo("zoo");
        Frames(10);
        string old = DataManager.GetSerializeBase64Str();
        Loop.Quit();
        Loop.Reset(FirstDay);
        ChooseRider();
        Learn(TutorialController.eTutorialStage.STEP_PERSON_JUMP);
        Assert.False(UIEvents.On);
        CloudManager.Instance.IsFirstLoadCloudData = true;
        ByName.Write(CloudManager.Instance, "mCallBack", new CloudManager.SaveCallback(((CloudSaveWrapper)Cloud.Provider.Storage).OnSavedGameOpenedForCloud));
        CloudManager.Instance.LoadDataCallback(true, "GameData.dat", old);
        Finger(down: false);
        Frames(30);
        AwaitTheTitle();
        Frames(60);
        Tap(new(Screen.Width / 2f, Screen.Height / 2f));
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 10);
    }
}
