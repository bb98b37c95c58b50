/// <summary>What the teacher's body can do. The animator chooses her clips by these numbers.</summary>
// csharpier-ignore
public enum Enemy_States
{
    /// <summary>
    /// Numbers count up from Idle = 0, so Walk is 1 and Run is 2. ChangeAnimationState casts the
    /// state to int and writes it to the animator's "State", so a shifted number would select
    /// another clip.
    /// </summary>
    Idle, Walk, Run, Work, Attack, Sit, LookAround, HandStuckInMouseTrap, Yawn, BowlPrankDetected, BowlPankSuccessful,
    /// <summary>
    /// The grab and place states run from 12 to 23 in one pattern: ground, standing, sitting, each
    /// with single hand before both hands. A place state is its grab state plus 6, so
    /// GrabItemStandingBothHands is 15 and PlaceItemStandingBothHands is 21.
    /// </summary>
    TvBreakReaction, GrabItemGroundSingleHand, GrabItemGroundBothHands, GrabItemStandingSingleHand, GrabItemStandingBothHands,
    GrabItemSitSingleHand, GrabItemSitBothHands, PlaceItemOnGroundSingleHand, PlaceItemOnGroundBothHands,
    PlaceItemStandingSingleHand, PlaceItemStandingBothHands, PlaceItemSitSingleHand, PlaceItemSitBothHands, SitOnPinReaction,
    Yelling, SitForBlownCandle, DetectPrankStanding, EatCakeStanding, WatchPortrait, SeeingNails, LookIntoMirror,
    ReactionOnSpiderAttack, SitAndReadBook, GangamDance, SnakeDance, HeadSpinDance, HappyToWatchTV, SadToWatchTV,
    FootStepInAnimalTrap, EatWhileStanding, Excercise, OilSlip, MakeUp, SitAndShievering, SitAndSleep, BrushHair, SetHair,
    FallFromPoolChair, RelaxOnPoolChair, TurnOnTvForceFully, FixTV, SitDrinkTeaAndPlaceCup, SitGrabCupAndDrinkTea, Dusting,
    CakeHitOnFaceReaction, CakeHitOnBodyReaction, ItemHitInBelly, HappyOnNewHairColor, ReactioOnBaldy, ReactionForGumInHair,
    TakeBath, PoolSideFall, SitOnPoolChair, OpenShower, ShiveringSit, LightFireExplosion, LightFireSimple,
    JelloDetectionWhileStanding, StuckInJello, SitAndRelaxInSauna, SenseBadSmell, BeatingDoor, Coughing, SmellMeal, Cooking,
    SitAndReadNewspaper, Drinking, LittleCurrentShockWithMic, HugeCurrentShock, BeesBitten, BeesDetection,
    PlayingDrumWhileSittingLoop, PlayDrumToBlast, Singing, Sit_W_Holding_Stirr, Sit_W_Holding_Pan_Bottle, Sit_W_Holding_Pan_Box,
    OpenFridge_CollectItem, OpenDrawer_CollectItem, ReactionOnSeeingRats, ReactionOnScareFromRats, CallingForParcel,
    SitAndUseLaptop, CallBoyFriend, SeeWormsAndShock, CookedChowminGood, BellReaction, DrinkTeaDizzyAndSleep,
    ReactionForCreditCardPrank, FindingCreditCard, ReactionOnChowmin, TakeHotCompliments, ApplyFaceMaskToFace, RemoveMaskSmoothly,
    RemoveMaskHarshly, ApplyFoundationOnFace, WellComeBoyFriend, SeeMirrorAfterPudrickRanAway, ApplyTannicFoundationOnFace,
    MakeMindForIceSki, FindSomethingInChest, PrepareChristmasTree, BlastBombsOnTree, DrinkEggNogLevelComplete, DrinkEggNogLevelFail,
    /// <summary>
    /// Counting on from 0, SeeFireWorks is 120. The numbers 121 to 129 are free, so up to nine
    /// states can be added here without moving a later one.
    /// </summary>
    SmellEggNogLevelFail, SkiAndFall, RunWithHandsOnBack, MakeBlenderInStart, SeeFireWorks,

    /// <summary>
    /// The explicit 130 restarts the count, which makes this block independent of the one above. It
    /// ends with CatWalking at 168.
    /// </summary>
    LitRocket = 130, LitARocketAndFly, OpenWindowAndSneeze, GrabAndWearJacket, IchingVeryBadly, ShieveringWithBlanket, ItchingWalk,
    PlaceChampagneAndApplause, TalkAboutChampagneSurprise, OpenChampagneAndShowered, JoggingLoop, TiredAndMotivateDuringJogging,
    RunFastAndTryToStop, FallFromTredmill, SighOfRelief, KickCat, TakeSelfieWithCakeAndTextPudrick, ReactionOnChocolateTartBlast,
    CheckHeadPieceAndBadge, PlaceBadgeOnPudrickAndHypnotise, DameVorlaHypnotised, PlaceTurkeyInOven, KickOvenDoor,
    UsingFireExtinguisher, UsingSandBucket, FireExtinguished, GetAngryAndThrowFireE, SurpriseToSeeFire, TurkeyEating,
    FillSlimeInEggsAndSelfPraise, ShowOffAndBreakEasterEgg, SelfPraiseWhileShowingStatue, ReactionAfterSlimeEggBlast,
    SitAndThinkAboutTrampoline, ThinkAboutPrankWithHalvric, SeeSkateBoardAndCouldNotResist, sitAndThinkAboutTangoDance,
    CheerUpHalvricForMakingStatue, CatWalking,

    /// <summary>
    /// A third block with its own start: HeadHit, which the glass hit uses, is 204 however many
    /// states are added before Laughing, as long as they stay below 200.
    /// </summary>
    Laughing = 200, Dancing, Sneezing, ThrowBackItem, HeadHit, WednesdayDancing, IceBucketBooster,
}

/// <summary>
/// Written to the animator's "FaceState" as a number. ChangeAnimationState uses IdleFace when no
/// face is given, so a change of body state also clears an earlier expression.
/// </summary>
public enum Enemy_Face_States
{
    IdleFace,
    AngryFace,
    HappyFace,
    ScaredFace,
    ShockedFace,
    PainFace,
    LowHitOnFace,
    Sleep,
}

/// <summary>
/// OneItem is the default of ChangeAnimationState, so a caller that wants TwoItems to last must
/// pass it again with each new body state.
/// </summary>
public enum Enemy_Hold_Item_WithTwoHands
{
    OneItem,
    TwoItems,
}

/// <summary>The layers of the teacher's animator: the whole body, and the parts that can move on their own.</summary>
public enum AnimationLayerNames
{
    /// <summary>
    /// ChangeLayerWeights passes these numbers as layer indexes, so the order must match the
    /// animator's layers, from MainLayer at 0 to LeftArmLayer at 4.
    /// </summary>
    MainLayer,
    OneArmLayer,
    TwoArmLayer,
    FaceLayer,
    LeftArmLayer,
}
