/*
 * Takes the player into the lesson behind a wipe, without the cannon shot of ZooToGame: the land
 * is laid first, then animals and tutorial are set up, and only then does the wipe open.
 */
namespace Trovano;

/// <summary>From the zoo into the lesson, for a player who owns almost no animals yet.</summary>
public sealed partial class GM
{
    Steps ZooToLesson()
    {
        const float shortest = 0.05f;
        // Checked before the wipe closes, so without an animal the player simply stays in the zoo.
        if (StartingAnimal() is null || ZooManager.Instance.GetStartingAnimal() is not { } animal) yield break;
        var hud = UIController.Instance;
        // Set by hand because this wipe doesn't go through Cover.
        covered = true;
        yield return All(hud.LoadingScreenInByWhiteToBlack(WipeColour, WipeColour, 0.03f, shortest));
        Player.Instance.cannonDist = 0;
        SetGameState(GameState.Transitioning);
        CameraTarget.Instance.SnapCameraToTarget();
        yield return Seconds(shortest);
        Resources.CleanUp();
        yield return Seconds(shortest);

        Player.Instance.Position = Vector3.Zero;
        TutorialController.Instance.OpenTheWay();
        yield return All(LayTheLand(ZooAirshipType.REGULAR, runStart));
        // Leaves covered true and the state Transitioning, which WatchOver takes as trouble and
        // answers with ReturnAfterTrouble.
        if (!LevelSpawner.Instance.WorldIsReady) yield break;
        AnimalSpawner.Instance.CreateStartingPool(animal);
        Engine.Environment.ShadowReach = ShadowDistGame;
        TutorialController.Instance.SetupTutorial();
        CameraTarget.Instance.SnapToState(CameraTargetState.leadPlayer);
        AnimalSpawner.Instance.InitialSpawnWave();
        SetGameState(GameState.Game);
        CameraController.Instance.SetupLights(inGame: true);
        CameraController.Instance.SetAmbientPfx(inGame: true);
        TimeManager.Instance.ResetScales();
        // Uncover clears covered at once, before the wipe has opened.
        hud.Run(Uncover(zooToGameFadeOutDuration + 0.1f));
    }
}
