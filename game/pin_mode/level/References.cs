namespace PullTheString;

public enum Characters
{
    NONE = -1,
    JORY,
    WELNA,
    TEACHER,
    GORILLA,
    PARRIN,
    TOMSY,
}

/// <summary>Gives everything in the gameplay scene access to the scene's other parts.</summary>
public class References : Component
{
    public static References? Instance { get; private set; }

    /// <summary>The characters, in the order of <see cref="Characters"/>.
    /// They belong to the scene; levels only move and show them.</summary>
    public SceneObject[] charactersList = [];
    public SceneObject[] Environments = [];

    [Required]
    public Camera mainCamera = null!;

    [Required]
    public GameplayManager gameplayManager = null!;

    [Required]
    public LevelSpawnerRaveZedAve spawner = null!;

    [Required]
    public HUDRavezedAve hudHandler = null!;

    [Required]
    public TeacherDialogueHandler TeacherDialogueHandler_ = null!;

    public static SceneObject Person(Characters who) => Instance!.charactersList[(int)who];

    protected override void OnStart() => Instance = this;

    protected override void OnDisabled() => Instance = null;
}
