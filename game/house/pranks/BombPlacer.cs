/// <summary>The spot for a stink bomb. If the player has the bomb in his pocket, a tap puts it down here.</summary>
public class BombPlacer : PrankSpot
{
    /// <summary>The ID of the bomb that is filmed when it goes off.</summary>
    const int FilmedBomb = 42;

    public static event Action? IsVandalized;

    public bool paperPlaced;
    public AudioClip? DameVorlaDialogue;
    public AudioSource? doorLock;
    public SceneObject? hideBackTutorial,
        backwardArrows,
        ForwardArrows;

    /// <summary>The camera for the film, and the object that is shown once the bomb is there.</summary>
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
