/// <summary>Wins the level when the player taps this from close enough, because he has got the last of the teacher's sweets.</summary>
public class CoffeeDrink : Component, IPointerTarget
{
    const float ArmsReach = 3;

    public float dis;

    public void PointerDown()
    {
        if (
            Time.Scale <= 0
            || World.WithTag(Constant.TAG.PLAYER) is not { } player
            || Vector3.Distance(player.Position, Position) > ArmsReach
        )
            return;
        Position -= Object.Forward;
        Time.Hold(this, 0);
        HUD.Instance?.ShowLevelWin();
    }
}
