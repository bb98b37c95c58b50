/// <summary>What the teacher does in her day. Each task has a template of the same name.</summary>
// csharpier-ignore
public enum TaskName
{
    /// <summary>
    /// Members are numbered from 0 by their order here, so HappyToWatchTv is the default: a
    /// taskName that nobody sets means this task, not None. A member put in the middle shifts the
    /// number of each one after it, while one added at the end shifts none.
    /// </summary>
    HappyToWatchTv, SadToWatchTv, SitOnSofa1, SitOnSofa2, SitOnSofa3, SitOnSofa4, SitAndSleepOnChair1, SitAndSleepOnChair2,
    /// <summary>
    /// TaskManager appends the member's name to "Tasks/" to find the template, so yawn is looked up
    /// as "Tasks/yawn". Renaming a member without its template makes the lookup fail.
    /// </summary>
    GrabNewsPaperFromGroundLevel, PlaceNewsPaperOnTableLevel, yawn, GrabBowlFromStoveTable, PlaceBowlOnKitchenLowerTable,
    /// <summary>
    /// Numbered variants are separate tasks: having done SitOnSofa1 doesn't count as having done
    /// SitOnSofa5.
    /// </summary>
    SitOnSofa5, WatchPortrait1, WatchPortrait2, StandAndCheckHerNails1, StandAndCheckHerNails2, StandAndCheckHerNails3,
    StandAndCheckHerNails4, StandAndCheckHerNails5, LookIntoMirror1, LookIntoMirror2, SitAndReadBook1, SitAndReadBook2,
    SitAndReadBook3, SitAndReadBook4, SitAndReadBook5, GangamDance, SnakeDance, HeadSpinDance, BrushHair1, BrushHair2, SetHair1,
    SetHair2, MakeUp1, MakeUp2, DoExercise1, DoExercise2, DoExercise3, DoExercise4, RelaxingOnPoolChair1, RelaxingOnPoolChair2,
    RelaxingOnPoolChair3, RelaxingOnPoolChair4, GrabCakeFromKitchen1, GrabCakeFromKitchen2, GrabCakeFromKitchen3,
    GrabCakeFromKitchen4, PlaceBlueCandleCakeOnTable, PlaceRedCandleCakeOnTable, PlaceGreenCandleCakeOnTable,
    HappyToWatchTvLessTime, SitDrinkTeaAndPlaceCup1, SitDrinkTeaAndPlaceCup2, SitDrinkTeaAndPlaceCup3, IdleForPinLevel,
    IdleForCatLevel, SitGrabCupAndDrinkTea1, DustingForCatLevel, OpenShower1, SitOnSofaForBreakfastLevel, SitInFrontOfFire,
    SmellMeal, Cooking, SitAndReadNewspaper5, Drinking, GiftDropOnDoor, CallingOnCellPhone, PlaceCakePanAndStirr,
    PickCakePanFromTable, PlaceCakePanAndMixWhiteBoxIngredients, PlaceCakePanAndMixGreenBoxIngredients,
    PlaceCakePanAndMixWhiteBottleIngredients, PlaceCakePanAndMixGreenBottleIngredients, IdleForRatLevel,
    WatchingDrumCompetitionOnTV, GrabWhiteCerealBoxFromFridge, GrabGreenCerealBoxFromTable, GrabGreenBottleFromFridge,
    GrabWhiteBottleFromTable, SitAndUseLaptop1, SitAndUseLaptop2, CallBoyFriend, SeeWormsAndShock, CookingChowmein1,
    CookedChowminGood1, CookingChowmein2, CookedChowminGood2, CallBoyFriendForDate1, CallBoyFriendForDate2, MakeMindForIceSki1,
    /// <summary>
    /// Neighbours in this list, such as Part1 and Part2, don't follow each other by themselves. The
    /// order comes from previousTask and nextTask in TaskMeta.
    /// </summary>
    MakeMindForIceSki2, OpenChest1AndFindItemsPart1, OpenChest1AndFindItemsPart2, PrepareChristmasTree1, PrepareChristmasTree2,
    /// <summary>
    /// None has the number 99 here, not 0, so it must be assigned explicitly, as TaskMeta does for
    /// previousTask and nextTask.
    /// </summary>
    MakeBlenderShakeInStart1, MakeBlenderShakeInStart2, None, SeeFireworks1, SeeFireworks2, OpenWindowAndShiever1,
    OpenWindowAndShiever2, OpenShower2, PlaceChampagneAndSelfAplause1, PlaceChampagneAndSelfAplause2, JoggingOnTredMill1,
    JoggingOnTredMill2, KickCat, TakeSelfieWithCakeAndTextPudrick, CheckHeadPieceAndBadge, PlaceBadgeOnPudrickAndHypnotise,
    PlaceTurkeyInOven, CloseOvenDoorByKick, FillSlimeInEggs, SelfPraiseWhenFillSlime, ShowOffAndBreakEasterEgg,
    SelfPraiseWhileShowingStatue, ReactionAfterSlimeEggBlast, SitAndThinkAboutTrampoline, ThinkAboutPrankWithHalvric,
    SeeSkateBoardAndCouldNotResist, sitAndThinkAboutTangoDance, CheerUpHalvricForMakingStatue, WatchingModelCompetitionOnTV,
    WalkingPractice, SitAndReadBookForBreakfastLevelForLongTime,
}
