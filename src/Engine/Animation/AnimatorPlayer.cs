/*
 * Moves a layer from state to state and poses the rig with its clips. In each frame Advance takes
 * at most one open way, moves the clock on, calls the clip's events and then adds the poses.
 * Parameters are read from the animator, which calls this struct by reference, since changes to a
 * copy would be lost.
 */
namespace Engine;

/// <summary>Plays one layer of one animator. A struct, because a rider changes his controller at every landing and that should make no garbage.</summary>
struct AnimatorPlayer(Animator animator, AnimatorLayer layer)
{
    AnimatorState state = layer.States[0];
    AnimatorState? before;
    float seconds, secondsBefore, blend, blendLength;

    public AnimatorMoment Moment
    {
        get
        {
            var clip = state.Clip;
            return new(state.Name, clip.Length > 0 ? seconds / clip.Length : 1, clip.Length, clip.Name);
        }
    }

    public bool Play(string name, float time)
    {
        int index = layer.IndexOf(name);
        if (index < 0) return false;
        Enter(layer.States[index], 0);
        // Must follow Enter, which sets the clock to 0. A time of 0.5 in a 2 second clip begins at
        // second 1.
        seconds = time * state.Clip.Length;
        return true;
    }

    public void Advance(float step, bool pose)
    {
        if (FindWay() is { } way && layer.IndexOf(way.To) is >= 0 and var to) Enter(layer.States[to], way.Blend);

        var clip = state.Clip;
        float from = seconds;
        seconds += step * SpeedOf(state);
        if (!clip.Loops) seconds = MathF.Min(seconds, clip.Length);
        if (clip.Events.Length > 0) CallEvents(clip, from, seconds);

        blend = blendLength > 0 ? MathF.Min(1, blend + step / blendLength) : 1;
        if (before is not null && blend >= 1) before = null;
        float weight = layer.WeightParameter is { } parameter ? animator.GetFloat(parameter) : 1;
        // The clock, events and blend have already moved on, so a hidden layer does not fall
        // behind.
        if (!pose || weight <= 0) return;

        if (before is not null)
        {
            var old = before.Clip;
            secondsBefore += step * SpeedOf(before);
            old.Pose?.Invoke(animator, Wrapped(old, secondsBefore), weight * (1 - blend));
        }
        clip.Pose?.Invoke(animator, Wrapped(clip, seconds), weight * (before is null ? 1 : blend));
    }

    float SpeedOf(AnimatorState of) => of.SpeedParameter is { } parameter ? of.Speed * animator.GetFloat(parameter) : of.Speed;

    static float Wrapped(Clip clip, float time) => clip.Loops && clip.Length > 0 ? time % clip.Length : MathF.Min(time, clip.Length);

    /// <summary>
    /// Entering during a blend drops the state that was still fading, because only one old state is
    /// kept.
    /// </summary>
    void Enter(AnimatorState next, float over)
    {
        (before, secondsBefore) = over > 0 ? (state, seconds) : (null, 0);
        (state, seconds, blend, blendLength) = (next, 0, 0, over);
    }

    AnimatorWay? FindWay()
    {
        // These go before the state's own ways. The search ends at the first open way, so later
        // triggers are not marked as used.
        if (animator.MayBeTriggered)
            foreach (var way in layer.FromAnywhere)
                if (animator.Use(way.Parameter)) return way;
        foreach (var way in state.Ways)
            if (IsOpen(way)) return way;
        return null;
    }

    bool IsOpen(AnimatorWay way) => way.Kind switch
    {
        WayKind.Trigger => animator.Use(way.Parameter),
        WayKind.ClipEnd => seconds >= state.Clip.Length,
        WayKind.Set => animator.GetBool(way.Parameter),
        _ => !animator.GetBool(way.Parameter),
    };

    void CallEvents(Clip clip, float from, float to)
    {
        // A looping clip of length 0 would keep the loop below running forever. A clip that had
        // already ended calls nothing more.
        if (clip.Length <= 0 || !clip.Loops && from >= clip.Length) return;
        // An event at the very end of the clip would be missed: no later frame reaches it.
        if (!clip.Loops && to >= clip.Length) to = MathF.BitIncrement(to);
        int round = (int)(from / clip.Length);
        // One pass for each round that the step touches. With length 1, from 1.9 and to 2.1, the
        // offsets are 1 and 2, so events at 0.95 and 0.05 are both called. The start counts and
        // the end does not, so an event between two frames is called once.
        for (float offset = round * clip.Length; offset <= to; offset += clip.Length)
        {
            foreach (var call in clip.Events)
                if (call.Seconds + offset >= from && call.Seconds + offset < to) ByName.Call(animator.Object, call.Method, call.Value);
            if (!clip.Loops) return;
        }
    }
}
