/// <summary>The trigger that opens a door. It is switched on as soon as the player has the key card.</summary>
public class DoorState : Component
{
    [Required]
    public SceneObject doorCard = null!;

    public bool isCard;

    protected override void OnStart() => Every(nameof(CheckCard), 0.02f, 0.02f);

    public void CheckCard()
    {
        if (doorCard.Get<CardState>() is not { cardValue: true })
            return;
        isCard = true;
        Get<BoxCollider>()?.Enabled = true;
        Cancel(nameof(CheckCard));
    }
}
