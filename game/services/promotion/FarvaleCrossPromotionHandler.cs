/// <summary>The large panel that advertises another product.</summary>
public class FarvaleCrossPromotionHandler : StopsTheClock;
