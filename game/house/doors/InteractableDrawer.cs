using static InLevel;

namespace Gloomhall_5;

/// <summary>A drawer that slides out when it is used.</summary>
public class InteractableDrawer : EnvironmentInteractable
{
    [Required]
    public AudioClip openDrawerSound = null!,
        closeDrawerSound = null!;

    public SceneObject?[] drawer = [];

    /// <summary>The position of each drawer when open. Its position at the start counts as closed.</summary>
    public Vector3[] drawerOpenValue = [];

    [Fresh]
    public Vector3[] drawerCloseValue = [];
    public bool isDrawerOpen;

    /// <summary>The box behind the front. It is hidden while the drawer is shut; otherwise its outline would show through the chest.</summary>
    public SceneObject? inside;
    public AudioSource? Sound;

    /// <summary>True if the drawer moves in any direction; otherwise it moves only up and down.</summary>
    public bool isDrawerInLevel;

    protected override void OnStart()
    {
        base.OnStart();
        drawerCloseValue = [.. drawer.Select(d => d?.LocalPosition ?? default)];
    }

    public override void OnInteraction()
    {
        base.OnInteraction();
        if (objectCollider.Exists())
            objectCollider.Enabled = isIterative;
        Sound?.Play();
        OpenCloseDrawer();
    }

    public void OpenCloseDrawer()
    {
        inside.Switch(true);
        for (var i = 0; i < drawer.Length; i++)
        {
            if (!drawer[i].Exists())
                continue;
            Vector3 closed = drawerCloseValue[i],
                open = drawerOpenValue.ElementAtOrDefault(i);
            if (!isDrawerInLevel)
                open = closed with { Y = open.Y };
            Tween.Move(drawer[i]!, isDrawerOpen ? closed : open, new() { Local = true, Then = () => inside.Switch(isDrawerOpen) });
        }
        Hub.soundManager.PlaySingle(isDrawerOpen ? closeDrawerSound : openDrawerSound, 1);
        isDrawerOpen = !isDrawerOpen;
    }
}
