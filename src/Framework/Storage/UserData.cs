using System;
using System.Collections;
using System.IO;

namespace Vanta;

/// <summary>Integers, floats and texts by key, saved and loaded as a whole. A subclass keeps the bytes.</summary>
public abstract class UserData : Component, IEnumerable<KeyValuePair<string, object>>
{
    public bool loadOnStart = true;

    /// <summary>Null until the first load or set, so that an untouched store saves nothing.</summary>
    Dictionary<string, object>? values;

    public bool HasKey(string key) => Find(key) is not null;

    public string[] GetKeys(Predicate<string> filter) => [.. this.Select(static entry => entry.Key).Where(key => filter(key))];

    public Type? GetType(string key) => Find(key)?.GetType();

    public int GetInt(string key, int fallback = 0) => Find(key) is int value ? value : fallback;

    public float GetFloat(string key, float fallback = 0) => Find(key) is float value ? value : fallback;

    public string GetString(string key, string fallback = "") => Find(key) as string ?? fallback;

    public void SetInt(string key, int value) => Set(key, value);

    public void SetFloat(string key, float value) => Set(key, value);

    public void SetString(string key, string value) => Set(key, value);

    public void Delete(string key) => values?.Remove(key);

    public void Delete()
    {
        values?.Clear();
        DeleteRawData();
    }

    /// <exception cref="InvalidDataException">The saved bytes are damaged. The values stay as they were.</exception>
    public void Load()
    {
        if (LoadRawData() is { Length: > 0 } bytes)
            values = UserDataFormat.Read(bytes);
    }

    public void Save()
    {
        if (values is not null)
            SaveRawData(UserDataFormat.Write(values));
    }

    public IEnumerator<KeyValuePair<string, object>> GetEnumerator() => (values ?? []).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>The bytes last saved; null when there are none.</summary>
    protected abstract byte[]? LoadRawData();

    protected abstract void SaveRawData(byte[] bytes);

    protected abstract void DeleteRawData();

    protected virtual void LoadOnStart()
    {
        try
        {
            Load();
        }
        catch (InvalidDataException fault)
        {
            Log.Warning($"The user data is damaged and is not used: {fault.Message}");
        }
    }

    protected override void OnCreated()
    {
        if (loadOnStart)
            LoadOnStart();
    }

    object? Find(string key) => values?.GetValueOrDefault(key);

    void Set(string key, object value)
    {
        values ??= [];
        values[key] = value;
    }
}
