using badStundent;

/// <summary>Shows a small emoji above anybody who laughs or rages.</summary>
public class EmojiSpawner : Component
{
    public static EmojiSpawner? instance
    {
        get => field.IfExists();
        private set;
    }

    public List<SceneObject> angryEmojis = [],
        laughEmojis = [];
    public float emojiLifetime = 20;

    /// <summary>Where the emoji appears above a classmate, and above the teacher.</summary>
    public Vector3 kidPos,
        teacherPos;

    protected override void OnWake()
    {
        if (instance == null)
            instance = this;
        else
            Object.Destroy();
    }

    public void SpawnLaughEmoji(SceneObject? parent) => Spawn(laughEmojis, parent);

    public void SpawnAngryEmoji(SceneObject? parent) => Spawn(angryEmojis, parent);

    /// <summary>Removes the emojis of somebody whose mood has changed.</summary>
    public void Clear(SceneObject parent)
    {
        foreach (var emoji in InSchool.FaceOf(parent).Children.Where(child => child.Get<Canvas>() != null).ToList())
            emoji.Destroy();
    }

    void Spawn(List<SceneObject> emojis, SceneObject? parent)
    {
        if (emojis.Count == 0 || !parent.Exists() || SchoolFilm.Current != null)
            return;
        var emoji = Chance.Of(emojis).Clone(InSchool.FaceOf(parent));
        emoji.LocalPosition = parent.Tag == InSchool.TeacherBodyTag ? teacherPos : kidPos;
        emoji.Destroy(emojiLifetime);
    }
}
