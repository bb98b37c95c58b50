/// <summary>What the screens say about one badge.</summary>
public class BadgeData : Asset
{
    public BadgeType type;
    public string title = "",
        description = "";
    public Picture? icon;
}

/// <summary>Awards each badge of the capture-the-flag game once, together with its tickets.</summary>
public class BadgeManager : Component
{
    public static BadgeManager? Instance
    {
        get => field.IfExists();
        private set;
    }

    public List<BadgeData> allBadges = [];

    /// <summary>Shows the badges that were earned in a flag hunt.</summary>
    [Required]
    public BadgePopupUI badgePopupPrefab = null!;

    protected override void OnWake()
    {
        if (Instance != null)
            Destroy();
        else
            Instance = this;
    }

    public BadgeData? GetBadgeData(BadgeType type) => allBadges.Find(badge => badge.type == type);

    public static bool IsBadgeUnlocked(BadgeType type) => PreferenceManager.IsUnlocked(type);

    /// <summary>Awards the badge at once, but shows its page only at the end of the match.</summary>
    /// <returns>False if the player already has it.</returns>
    public bool TryUnlock(BadgeType type, int tickets)
    {
        if (GetBadgeData(type) is not { } badge || IsBadgeUnlocked(type))
            return false;
        Constant.badgeTicketReward += tickets;
        PreferenceManager.AddTickets(tickets);
        PreferenceManager.Unlock(type);
        PreferenceManager.setTotalUnlockedBadges(1);
        badgePopupPrefab.Add(badge, tickets);
        return true;
    }

    public static void ResetAllBadges() => PreferenceManager.ResetAll();
}
