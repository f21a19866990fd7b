namespace ZentrikFootball;

public sealed partial class AssetManager : SingletonBehaviour<AssetManager, SerializedComponent>;
