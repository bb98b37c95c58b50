/// <summary>A stone that flies when it is tapped, along a path given by its animator.</summary>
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
