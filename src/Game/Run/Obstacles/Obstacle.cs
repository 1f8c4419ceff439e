namespace Trovano;

public class Obstacle : Component
{
    public ObstacleType type;
}
