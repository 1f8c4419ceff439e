namespace Trovano;

// All changes of the animator go through these methods, because races are recorded here.
public partial class Animal
{
    public void SetAnimTrigger(string trigger)
    {
        if (anim is not { Controller: not null } moves) return;
        moves.SetTrigger(trigger);
        if (PVPManager.InstanceExists()) PVPManager.Instance.RecordSetAnimalTrigger(this, trigger);
    }

    public void ResetAnimTrigger(string trigger)
    {
        if (anim is not { Controller: not null } moves) return;
        moves.ResetTrigger(trigger);
        if (PVPManager.InstanceExists()) PVPManager.Instance.RecordResetAnimalTrigger(this, trigger);
    }

    public void SetAnimBool(string param, bool value)
    {
        if (anim is not { Controller: not null } moves) return;
        moves.SetBool(param, value);
        if (PVPManager.InstanceExists()) PVPManager.Instance.RecordSetAnimalBool(this, param, value);
    }

    public void SetAnimFloat(string param, float value)
    {
        if (anim is not { Controller: not null } moves) return;
        moves.SetFloat(param, value);
        if (PVPManager.InstanceExists()) PVPManager.Instance.RecordSetAnimalFloat(this, param, value);
    }

    /// <summary>How far the animal is in the pose of its special ability, such as rolled up or gliding: from 0 to 1.</summary>
    public void TakeStance(float share) => SetAnimFloat(AnimalMoves.StanceShare, share);

    /// <summary>Resets the animator, so that it doesn't play what was asked for before.</summary>
    public void ResetAnimationTriggers()
    {
        if (anim is not { } moves) return;
        moves.ResetParameters();
        SetAnimTrigger("isReset");
    }
}
