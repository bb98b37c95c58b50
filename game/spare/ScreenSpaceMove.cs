using static InLevel;

/// <summary>A picture that hurries after another widget: a found star on its way to the counter.</summary>
[Spare("Stars, coins and prizes fly to their counters by the HUD and CoinMoveEffect")]
public class ScreenSpaceMove : Component
{
    [Required]
    public Rect targetRect = null!;

    public float movementSpeed = 15;

    protected override void OnFrame() =>
        Position = Vector3.Lerp(Position, targetRect.Position, Math.Clamp(movementSpeed * Time.Delta, 0, 1));

    public void StarDisable()
    {
        Hub.mhud.UpdateStarsText();
        Object.Active = false;
    }
}
