/// <summary>A stone that flies at a tap, along the way that its animator knows.</summary>
public class Thorw_Stone : Interactable
{
    public SceneObject? Neighbour,
        Rock,
        RockHighlighter;

    public override void OnInteraction()
    {
        base.OnInteraction();
        RockHighlighter.Switch(false);
        gameManager?.soundManager.PlaySound(SoundManager.SoundEfect.CARD_COLLECTION);
        Rock?.Get<Animator>()?.Enabled = true;
    }
}
