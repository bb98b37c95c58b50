/// The fixed names and numbers that all parts of the game agree on.
public static partial class Constant
{
    // -- names used in analytics events: for progress, for currencies, and for what currencies are spent on

    public const string World = "Neighbour",
        Point = "Episode",
        Phase = "Mission";
    public const string Currency = "Coins",
        Currency_Star = "Stars",
        Currency_Tickets = "Tickets",
        Currency_Events_Tickets = "EventsTickets";

    public const string RewardedVid = "RewardedVid",
        StarInGameplay = "StarInGameplay",
        LevelUnlock = "LevelUnlock",
        HintReveal = "HintReveal",
        FootSteps = "FootSteps",
        RewardedSpecialOffer = "RewardedSpecialOffer",
        MultiplayerFee = "MultiplayerFees",
        TeaserModeFee = "TeaserModeFee",
        DivAdizediModeFee = "DivAdizediModeFee",
        WhiskrunModeFee = "WhiskrunModeFee",
        PullTheStringModeFee = "RaveZedAveModeFee",
        TeaserItem = "TeaserItem",
        InventoryItem = "InventoryItem",
        MultiplayerRewardForTeacher = "MultiplayerRewardForTeacher",
        MultiplayerRewardForTheif = "MultiplayerRewardForTheif",
        LevelComplete = "LevelComplete",
        LevelComplete_rAd = "LevelComplete_rAd",
        VGP = "VGP",
        Store = "Store",
        EventTicketStore = "EventTicketStore",
        Tutorial = "Tutorial",
        FootStep = "Tutorial";

    // -- prices, rewards and other fixed numbers

    public const int christmasEpisodeNo = 3,
        RewardedforVid = 100,
        Rewarded_StarforVid = 1,
        StarCollectGameplay = 1,
        RewardedforSpecialOffer = 2000,
        MultiplayerFees = 50,
        TeaserModeFees = 100,
        BadStundentModeFees = 100,
        WhiskrunModeFees = 100,
        PullTheStringModeFees = 100,
        SilverBoxId = 1,
        GoldBoxId = 2,
        PlatinumBoxId = 3;

    public static class REWARDS
    {
        public static int LEVELCOMPLETECOINS = 50;

        public static int FOOTSTEPCOINS = 40;
    }

    public static class Items
    {
        /// <summary>How many energy points one drink restores.</summary>
        public static float energyDrinkReplinish = 30;
    }

    public static class TAG
    {
        public const string PLAYER = "Player",
            ENEMY = "Enemy",
            POOL_HANDLER = "PoolHandler",
            HUD = "HUD",
            WayPoint = "WayPoint",
            CineCam = "CineCam",
            COLLECTABLE = "Collectable",
            DOOR = "Door",
            KEYUNLOCKDOOR = "KeyUnlockDoor",
            HIDE_COl = "HideCollider",
            PLAYER_CAM = "PlayerCam",
            MANAGER = "Manager",
            PlayerTrigger = "PlayerTrigger",
            NeighbourSecondaryCam = "NeighbourSecondaryCamera",
            ThiefSecondaryCam = "ThiefSecondaryCamera",
            BODY = "Body",
            FACE = "Face",
            LADDER = "Ladder",
            LEFTLEG = "LeftLeg",
            RIGHTLEG = "RightLeg",
            LEFTSLAP = "LeftSlap",
            RIGHTSLAP = "RightSlap",
            ItemObservingPoint = "ItemObservingPoint",
            SOUNDRANGE = "SoundRange",
            TRAP = "TRAP",
            Halvric = "Halvric";
    }

    /// <summary>The names of the layers, which decide what cameras see and rays hit.</summary>
    public static class LAYER
    {
        public const string INTERACTABLE = "interactable",
            INTERACTABLEWITHVIEW = "InteractableWithView",
            DUMMYITEMS = "DummyItems",
            SOUNDRANGE = "SoundRange",
            DOOR = "Door";

        /// <summary>The parts of his own body that the player sees are on the first layer.
        /// Those that his camera leaves out are on the second.</summary>
        public const string PLAYERVISIBLELAYER = "ItemsForCameraCulling",
            PLAYERNOTVISIBLELAYER = "NonVisibleBodyParts";

        /// <summary>Walls and furniture, which block the teacher's view, and loose things, which she can notice.</summary>
        public const string ENVIRONMENT = "EnvColliders",
            ITEMS = "Items";

        /// <summary>The player's colliders. In the cat game and at school,
        /// also whatever films must not show, such as the cat's paws.</summary>
        public const string PLAYER = "Player";

        /// <summary>The teacher's body. The player and the things he throws pass through
        /// this layer, so that they reach the parts of her that react.</summary>
        public const string TEACHER = "Teacher";

        /// <summary>At school: people that things can be thrown at, and things that tumble about without blocking anyone.</summary>
        public const string CROWD = "Crowd",
            LOOSE = "Loose";

        /// <summary>Fences and bars. Nobody can get through them, but everybody, including the teacher, can see through them.</summary>
        public const string SEENTHROUGH = "SeenThrough";

        /// <summary>Invisible walls that keep people from falling. Things fly through them.</summary>
        public const string RAILING = "Railing";

        /// <summary>All layers, in the order of their numbers.</summary>
        internal static readonly string[] Numbered =
        [
            "Default",
            ENVIRONMENT,
            "IgnoresRays",
            ITEMS,
            INTERACTABLE,
            "Widgets",
            INTERACTABLEWITHVIEW,
            DUMMYITEMS,
            SOUNDRANGE,
            PLAYERVISIBLELAYER,
            DOOR,
            PLAYERNOTVISIBLELAYER,
            "Flags",
            "GeneralItems",
            "Coins",
            PLAYER,
            TEACHER,
            CROWD,
            LOOSE,
            SEENTHROUGH,
            RAILING,
        ];
    }

    public static class Layers
    {
        public static int doorsLayer = 10;
    }

    /// <summary>The names of the values that describe a tween.</summary>
    public static class PRIMITIVES
    {
        public const string POSITION = "position",
            ROTATION = "rotation",
            SCALE = "scale",
            TIME = "time";
    }
}
