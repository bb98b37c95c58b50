/// <summary>The spot for a stink bomb: with the bomb in his pocket a tap leaves it there.</summary>
public class BombPlacer : PrankSpot
{
    /// <summary>The bomb that is filmed as it goes off.</summary>
    const int FilmedBomb = 42;

    public static event Action? IsVandalized;

    public bool paperPlaced;
    public AudioClip? DameVorlaDialogue;
    public AudioSource? doorLock;
    public SceneObject? hideBackTutorial,
        backwardArrows,
        ForwardArrows;

    /// <summary>The film of it, and what is seen once it lies there.</summary>
    public SceneObject? CinematicCamera,
        target2;

    public override void OnInteraction()
    {
        if (!CanSet(paperPlaced))
            return;
        LetHimWalk();
        paperPlaced = true;
        Withdraw();
        Later(nameof(RotateObject), 1.2f);
        target2.Switch(true);
        if (DependencyObjectId == FilmedBomb)
            CinematicCamera.Switch(true);
    }

    public void RotateObject() => UpdateHint();
}
