namespace Whiskrun;

/// <summary>Shortcuts to things that every part of the cat game needs.</summary>
public static class InCatGame
{
    public const string PlayerTag = "Player",
        TeacherTag = "DameVorla",
        TeacherBodyTag = "DameVorlaNormal",
        DogTag = "Dog",
        ItemTag = "Item",
        PowerUpTag = "PowerUp",
        BalloonTag = "Ballon";

    public static GameManager Hub => GameManager.instance!;
    public static UIManager Ui => UIManager.instance!;
    public static LessonSteps Teaching => Ui.lessons;
    public static SoundManager Board => SoundManager.instance!;
    public static LevelData ThisLevel => LevelManager.Instance!.currentLevel;
    public static FirstPersonController Cat => Hub.playerController;
    public static ObjectPicker Picker => Hub.picker;
    public static AiLocomotion Teacher => Hub.teacherAiLocomotion;
    public static DogAiLocomotion Dog => Hub.dog;
    public static bool IsHiding => Hub.hiding.isHidden;

    /// <summary>The dog's speech bubble.</summary>
    public static badStundent.BullDogInstructions Guide => Ui.guide;

    /// <summary>Reports the events to the analytics service in this order, each prefixed with the cat game's name.</summary>
    public static void Report(params ReadOnlySpan<string> events)
    {
        foreach (var each in events)
            ConstantCat.LogDesignEvent("Whiskrun:" + each);
    }

    /// <summary>Shows the player a short message that fades away within five seconds.</summary>
    public static void Say(string message) => Ui.toast.Show(message, hideDelay: 1.5f);
}
