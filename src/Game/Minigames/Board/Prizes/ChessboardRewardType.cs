namespace Trovano;

/// <summary>What a prize is for. The table uses these numbers.</summary>
enum ChessboardRewardType { Round1_Reward = 1, Round2_Reward, StraightLine_Reward, DiagonalLine_Reward, FullScreen_Reward }
