/// <summary>Shows the badges that the player has earned in a flag hunt, one after another.</summary>
public class BadgePopupUI : Component
{
    [Required]
    public Image badgeIcon = null!;

    [Required]
    public Label badgeTitle = null!,
        badgeDesc = null!,
        reward = null!;

    /// <summary>Invoked when the player has seen all the new badges.</summary>
    public SceneEvent onClosed = new();

    readonly Queue<(BadgeData Badge, int Tickets)> unseen = [];

    public void Add(BadgeData badge, int tickets) => unseen.Enqueue((badge, tickets));

    /// <summary>Shows the next new badge. If there is none left, the player has seen them all.</summary>
    public void ShowNext()
    {
        Object.Active = false;
        if (!unseen.TryDequeue(out var next))
        {
            onClosed.Invoke();
            return;
        }
        badgeIcon.Picture = next.Badge.icon;
        badgeTitle.Text = next.Badge.title;
        badgeDesc.Text = next.Badge.description;
        reward.Text = "+" + next.Tickets;
        Object.Active = true;
    }
}
