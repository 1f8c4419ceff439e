/*
 * The order is part of the logic: TeachOnTheFarm adds 1 to reach the next stage, and stopAnimal
 * compares with >=.
 */
namespace Trovano;

public sealed partial class TutorialController
{
    /// <summary>What the player learns, in this order.</summary>
    public enum eTutorialStage
    {
        STEP_PERSON_RUN,
        STEP_PERSON_JUMP,
        STEP_TARGET_HORSE,
        STEP_RIDE_HORSE,
        STEP_STEER_HORSE,
        STEP_JUMP_HORSE,
        STEP_TARGET_BUFF,
        STEP_RIDE_BUFF,
        STEP_HIDE_RIDE_CONTROLS,
        STEP_DRAG_CONTROLS,
        STEP_CAPTURE_BUFF,
        STEP_CAPTURE_ZEBRA,
        STEP_TUTORIAL_COMPLETE,
    }
}
