/// <summary>What the teacher can hold, wear or suffer from. Each is named after its template.</summary>
// csharpier-ignore
public enum EnemyHoldingItems
{
    /// <summary>
    /// No member has an explicit value, so each number is its place in the list, from 0: newsPaper
    /// is 0, mouseTrap 1, pin 10. Inserting, removing or moving a name shifts the numbers of those
    /// after it, which matters wherever they are kept as numbers.
    /// </summary>
    newsPaper, mouseTrap, swellFingers, bowlWithCereals, MatchBox, MatchStick, FireCracker, CakePiece, OpenBook, bowlWithCereals2,
    pin, Dress1, Dress2, Dress, HairBrush, MakeUpBase, MakeUpStick, Spoon, StarsOnHead, BowlToDrop, RedCandleCake, BlueCandleCake,
    GreenCandleCake, CupInHand, spider, spiderOnFace, DustingCloth, BearTrapInFoot, BowlWithKetchup, OpenBookToDrop, TearsInEyes,
    Puke, SmokeFromEars, SnoringParticles, BrokenChair, BlueFireCracker, GreenFireCracker, PurpleFireCracker, BrownFireCracker,
    GlassOfWater, SwellFace, BeesAroundFace, CellPhone, CakePan, Stirrer, GreenBoxIngredient, WhiteBoxIngredient,
    /// <summary>
    /// Odd spellings such as WhiteBottleIngrdient and ReciepeBook are part of the names. Since the
    /// names stand for templates, a spelling can only change together with the template that
    /// carries it.
    /// </summary>
    GreenBottleIngredient, WhiteBottleIngrdient, ReciepeBook, BeeHive, RightHandStick, LeftHandStick, MicrophoneForLevelComplete,
    MicrophoneForLevelFail, NewspaperWithMusicPicture, StirrerForMixing, ElectricEffectOnBody, Gun, CakePanForDrop, RunningRats,
    ElectricShockOnRightHand, ForkInLeftHand, HandMirrorRightHand, FaceMask, FaceMaskForSmoothPeel, FaceMaskForRoughPeel, Flowers,
    BrushForFaceMask, Foundation, StirrerForCookingDish, ChowminInLeftHand, ChowminDishCoverInLeftHand, ChowminDishCoverInRightHand,
    CreditCard, ChowminOnHead, ChowminForFlyOnHead, FoundationSprayOnFace, SprayEffectOnFace, SprinklingOnFace, LeftShoeIceSki,
    RightShoeIceSki, Blender, WireInRightHand, WireInLeftHand, SmokeFromMouth, JacketInHand, ChampagneBurstingBottle,
    ChampagneBottleInRightHand, KnifeInLeftHand, BadgeInRightHand, HypnotiseCrownInLeftHand, HypnotiseCrownForWearing,
    HypnotiseCrownOnHead, Turkey, FireExtinguisher, SandBucket, Champaign, ChampaignCorkWithCover, EnemyHandSandBucket, Sweat,
    FireExtinguisherParticles, FireBucketParticles, BottleCover, ProjecileCork, SyringInLeftHand, EasterEggInRightHand,
    /// <summary>
    /// A new item goes after IceCubeEffect, because there it leaves the numbers before it as they
    /// are.
    /// </summary>
    BatInRightHand, GreenBottleLiquid, WhiteBottleLiquid, IceBucket, IceCubeEffect,
}
