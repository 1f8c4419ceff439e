namespace Trovano;

// Shows what was won: lines light up one after another, the prizes appear, and a full board turns over. All of it was decided and saved before.
sealed partial class ChessboardMenuUI
{
    const float Opening = 0.45f, BetweenLines = 0.42f, Breath = 0.5f, TurnSeconds = 0.22f, TurnDelay = 0.05f;

    BoardClaim claim = new([], false, []);

    Steps ShowWhatIsComplete()
    {
        yield return RealSeconds(Opening);
        do
        {
            foreach (var line in claim.Lines)
            {
                beams.Light(line);
                AudioGlobal.UIMissionCompleteTick();
                yield return RealSeconds(BetweenLines);
                face.Shining.Add(line);
            }
            yield return RealSeconds(Breath);
            AudioGlobal.UIMissionComplete();
            yield return All(Pay());
            beams.Fade();
            if (claim.IsFull && !cb_ctr.roundRewardCtr.IsFinishFullRound()) yield return All(TurnOver());
            else Refresh();
            if (IsClosing) yield break;
            // The coins of a line may have completed a task, and with it another line.
            claim = cb_ctr.Claim();
        }
        while (claim.HasAny);
    }

    Steps Pay()
    {
        var won = claim.Promised;
        claim = claim with { Promised = [] };
        return RewardManager.Instance.PresentAll(won, useRewardUI: true, showAni: false, null);
    }

    /// <summary>Pays what was won even if the player closes the page before he has seen it.</summary>
    public override void Close()
    {
        if (!IsClosing && claim.Promised.Count > 0) RewardManager.Instance.Run(Pay());
        base.Close();
    }

    /// <summary>Turns the board over, cell by cell from one corner to the other. The next round is on its back.</summary>
    Steps TurnOver()
    {
        tip.Hide();
        yield return All(Turn(static part => 1 - part));
        Refresh();
        yield return All(Turn(static part => part));
    }

    Steps Turn(Func<float, float> width)
    {
        const float whole = TurnSeconds + TurnDelay * (ChessboardMissionCtr.Side - 1) * 2;
        AudioGlobal.UISlide();
        for (float gone = 0; gone < whole + Time.RealStep; gone += Time.RealStep)
        {
            foreach (var layer in (GameObject[])[plates, cells])
            {
                int place = 0;
                foreach (var part in layer.Children)
                {
                    var (row, column) = Math.DivRem(place++, ChessboardMissionCtr.Side);
                    part.LocalScale = new(width(Math.Clamp((gone - (row + column) * TurnDelay) / TurnSeconds, 0, 1)), 1, 1);
                }
            }
            yield return NextFrame;
        }
    }
}
