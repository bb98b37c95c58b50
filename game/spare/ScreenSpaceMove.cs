using static InLevel;

/// <summary>A picture that flies to another widget, such as a found star on its way to the counter.</summary>
[Spare("The HUD and CoinMoveEffect move stars, coins and prizes to their counters")]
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
